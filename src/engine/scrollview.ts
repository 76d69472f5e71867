import { Component } from '#engine/component';

export class ScrollView extends Component {
  vertical = true;
  horizontal = false;
}
