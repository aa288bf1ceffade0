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
        var room = Vector2.Max((new Vector2(Screen.Width, Screen.Height) / 2) - half, Vector2.Zero);
        Transform.Position = Vector2.Clamp(position + away, -room, room);
    }

    /// <summary>After the texts were set: their size is needed at once, because the place follows from it.</summary>
    protected void Show(TooltipPivotType pivotType)
    {
        _pivotType = pivotType;
        GameObject.SetActive(true);
        LayoutPass.Run(GameObject);
    }
}
