using System.Globalization;
using Game.Battle.Units;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Battle.Hud;

/// <summary>On the clowns' island: how far a hero's curse has come, and when the clown who has chosen this hero strikes.</summary>
public sealed class UIClownCurseMarks : Component
{
    private static readonly Color Soon = new(1, 1, 95 / 255f, 1);
    private static readonly Color Now = new(1, 60 / 255f, 60 / 255f, 1);

    [Bind] private CanvasGroup _trCurseCountGroup;
    [Bind] private CanvasGroup _trBlockLeftTurnGroup;
    [Bind] private Text _txtCountCurseStep;
    [Bind] private Image _imgBlockLeftTurnIcon;
    [Bind] private Text _txtBlockLeftTurn;

    /// <param name="step">0 for a hero without a curse.</param>
    public void UpdateCurseStepUI(int step)
    {
        _trCurseCountGroup.Alpha = step < 1 ? 0 : 1;
        _txtCountCurseStep.Value = step < 1 ? "" : $"{step}/{CircusIslandInfluencer.MaxCurseStep}";
    }

    /// <param name="leftTurn">Below 0: no clown is after this hero.</param>
    /// <param name="sprite">The clown, if it is another one than before.</param>
    public void UpdateLeftTurnUI(int leftTurn, Sprite? sprite)
    {
        if (sprite is not null) _imgBlockLeftTurnIcon.Sprite = sprite;
        _trBlockLeftTurnGroup.Alpha = leftTurn < 0 ? 0 : 1;
        _txtBlockLeftTurn.Value = leftTurn < 0 ? "" : leftTurn.ToString(CultureInfo.InvariantCulture);
        _txtBlockLeftTurn.Color = leftTurn > 1 ? Soon : Now;
    }
}
