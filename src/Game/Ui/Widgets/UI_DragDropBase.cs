using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;

namespace Game.Ui.Widgets;

/// <summary>Something that takes part in dragging. Item 0 is at home in slot 0, and so on.</summary>
public abstract class UI_DragDropBase : Component, ITouchDrop
{
    public int Index { get; internal set; }

    protected override void OnCreated()
    {
        if (Get<Graphic>() is { } graphic) graphic.CatchesTouches = true;
        else GameObject.Add<TouchArea>();
    }

    void ITouchDrop.OnDrop(Touch touch, GameObject dragged)
    {
        if (dragged.Get<UI_DragDropItem>() is { Controller: { } controller }) controller.Receive(this);
    }
}
