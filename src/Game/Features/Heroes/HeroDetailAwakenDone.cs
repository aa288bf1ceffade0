using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>A hero is awake: their new look, and the new skill.</summary>
public sealed class HeroDetailAwakenDone : HeroDetailObjectBase
{
    [Bind] private HeroDetailFigureInfo _figureInfo;
    [Bind] private Ui.Widgets.UIStarGrade _starGrade;
    [Bind] private HeroDetailAwakenInfo _info;
    [Bind] private Button _btnClose;

    public override void Show()
    {
        base.Show();
        _figureInfo.SetFigureUnit(Detail.Row);
        _figureInfo.Cheer();
        _figureInfo.ShowLevelUpFx();
        _starGrade.SetStarGrade(Detail.Row.Grade, true, Detail.Row.PromoteCount);
        _starGrade.StartStarAnim();
        _info.SetData(Detail.Skills.AwakenSkill);
    }

    protected override void OnStarted() => _btnClose.Clicked += Hide;
}
