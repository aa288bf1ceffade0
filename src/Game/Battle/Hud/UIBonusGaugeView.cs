using System.Numerics;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Hud;

/// <summary>How near the helper's next block is.</summary>
public sealed class UIBonusGaugeView : Component
{
    [Bind] private ProgressBar _bar;
    [Bind] private UI_FillAmountFollower _follower;

    public void UpdateProgressbarValue(float value) => _bar.Value = Math.Clamp(value, 0, 1);

    /// <summary>Where it ends, on the screen.</summary>
    public Vector2 GetPositionOfMaking() => _follower.Get_ThumbPosition();

    /// <summary>What follows the bar catches up at once.</summary>
    public void OnStart_UserInput() => _follower.Update_Value(_bar.Value);

    protected override void OnCreated()
    {
        _bar.Value = 0;
        OnStart_UserInput();
    }
}
