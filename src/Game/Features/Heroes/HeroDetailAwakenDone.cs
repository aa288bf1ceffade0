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
        _figureInfo.SetFigureUnit(_content.Row);
        _figureInfo.Cheer();
        _figureInfo.ShowLevelUpFx();
        _starGrade.SetStarGrade(_content.Row.Grade, true, _content.Row.PromoteCount);
        _starGrade.StartStarAnim();
        _info.SetData(_content.Skills.AwakenSkill);
    }

    protected override void OnStarted() => _btnClose.Clicked += Hide;
}
