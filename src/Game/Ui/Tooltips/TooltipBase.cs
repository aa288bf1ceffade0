using System.Numerics;
using QvEngine;
using QvEngine.Widgets;

namespace Game.Ui.Tooltips;

/// <summary>A panel that explains something. It is as large as its text and always stands on the screen as a whole.</summary>
public abstract class TooltipBase : ContentViewBase
{
    private TooltipPivotType _pivotType;

    public void Hide() => GameObject.SetActive(false);

    /// <summary>Puts it beside a place of the screen, on the side that its pivot says.</summary>
    public virtual void SetPosition(Vector2 position)
    {
        var half = Transform.Size / 2;
        var away = _pivotType switch
        {
            TooltipPivotType.Up => new Vector2(0, -half.Y),
            TooltipPivotType.UpLeft => half * new Vector2(1, -1),
            TooltipPivotType.Down => new Vector2(0, half.Y),
            _ => Vector2.Zero,
        };
        Transform.Position = UIUtils.KeepInsidePosition(Screen.Size, Transform.Size, position + away);
    }

    /// <summary>The same for a place in the layer of the tooltips.</summary>
    public void SetLocalPosition(Vector2 position) => SetPosition(GameObject.Parent!.Transform.ToWorld(position));

    /// <summary>The same from the tooltip's anchor there.</summary>
    public void SetAnchoredPosition(Vector2 position) => SetLocalPosition(position + Transform.LocalPosition - Transform.AnchoredPosition);

    /// <summary>After the texts were set: their size is needed at once, because the place follows from it.</summary>
    protected void Show(TooltipPivotType pivotType)
    {
        _pivotType = pivotType;
        GameObject.SetActive(true);
        LayoutPass.Run(GameObject);
    }
}
