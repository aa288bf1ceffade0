using QvCore.Logics;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>A hero has been promoted: what was, and what is now.</summary>
public sealed class HeroDetailHeroUpgradeDone : HeroDetailObjectBase
{
    [Bind] private HeroDetailFigureInfo _figureInfo;
    [Bind] private Ui.Widgets.UIStarGrade _starGrade;
    [Bind] private HeroDetailHeroUpgradeStat _maxLevel;
    [Bind] private HeroDetailHeroUpgradeStat[] _statValues = [];
    [Bind] private Button _btnClose;

    public void Show(int preCount, int curCount, long[] preValues, long[] curValues)
    {
        Show();
        _figureInfo.SetFigureUnit(_content.Row);
        _figureInfo.Cheer();
        _figureInfo.ShowLevelUpFx();
        _starGrade.SetStarGrade(_content.Row.Grade, _content.Row.IsAwaken, curCount);
        _starGrade.StartStarAnim();
        _maxLevel.Show(Limit(preCount), Limit(curCount));
        HeroDetailHeroUpgradeStat.Show(_statValues, HeroDetailContent.UpgradeStatTypes, preValues, curValues);

        string Limit(int promotions) => HeroDetailHeroUpgrade.Limit(_content.HeroLevel, Logics.Growth.GetMaxLevel(MetaTableManager.MetaTableService, _content.Unit, promotions));
    }

    protected override void OnStarted() => _btnClose.Clicked += Hide;
}
