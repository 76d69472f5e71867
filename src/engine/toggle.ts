import { Component } from '#engine/component';

export class Toggle extends Component {
  checked = false;
}
