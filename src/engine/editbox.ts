import { Component } from '#engine/component';

export class EditBox extends Component {
  text = '';
}
