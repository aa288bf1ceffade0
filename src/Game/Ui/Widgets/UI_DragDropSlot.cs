namespace Game.Ui.Widgets;

/// <summary>A place for an item that can be dragged.</summary>
public sealed class UI_DragDropSlot : UI_DragDropBase;
