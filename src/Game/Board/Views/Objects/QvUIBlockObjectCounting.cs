using System.Globalization;
using Game.Board.Views.Gimmicks;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Board.Views.Objects;

/// <summary>A block object that counts down the turns which it has left.</summary>
public abstract class QvUIBlockObjectCounting : QvUIBlockObjectBlockBase
{
    [Bind] private Text? _remainTurnLabel;

    /// <summary>The colours of a counter that warns: while there is time, and in the last turn.</summary>
    public static Color ColorTextYellow { get; } = new(1, 1, 95 / 255f);

    public static Color ColorTextRed { get; } = new(1, 60 / 255f, 60 / 255f);

    /// <summary>Null before it is first filled.</summary>
    public int? LeftTurn { get; private set; }

    protected virtual bool WarnsByColor => false;

    public void SetRemainTurn(int remainTurn)
    {
        if (remainTurn == LeftTurn) return;
        LeftTurn = remainTurn;
        if (GimmickBlockSpineAnimation != null) GimmickBlockSpineAnimation.SetSkinPerTurn(remainTurn);
        ShowHit(remainTurn);
        if (_remainTurnLabel == null) return;
        _remainTurnLabel.Value = remainTurn.ToString(CultureInfo.InvariantCulture);
        if (WarnsByColor) _remainTurnLabel.Color = remainTurn > 1 ? ColorTextYellow : ColorTextRed;
    }

    protected override void Do_ResetInfo()
    {
        base.Do_ResetInfo();
        LeftTurn = null;
    }
}
