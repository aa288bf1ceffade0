using System.Globalization;
using Game.Ui.Rows.Heroes;
using QvEngine.Layouts;
using QvEngine.Widgets;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Heroes;

/// <summary>What one more promotion takes, and what it brings.</summary>
public sealed class HeroDetailHeroUpgrade : HeroDetailObjectBase
{
    [Bind] private HeroDetailHeroUpgradeStat _maxLevel;
    [Bind] private HeroDetailHeroUpgradeStat[] _statValues = [];
    [Bind] private HeroUpConsumeListItem[] _costs = [];
    [Bind] private Button _btnHeroUpgrade;

    public void Show(HeroUpgradeData data)
    {
        Show();
        _maxLevel.Show(Limit(data.CurLv, data.CurMaxLv), Limit(data.CurLv, data.NextMaxLv));
        HeroDetailHeroUpgradeStat.Show(_statValues, HeroDetailContent.UpgradeStatTypes, data.CurStatValues, data.NextStatValues);
        _btnHeroUpgrade.LooksEnabled = HeroUpConsumeListItem.Show(_costs, data.Costs);
    }

    internal static string Limit(int level, int maxLevel) => string.Create(CultureInfo.InvariantCulture, $"{level}/{maxLevel}");

    protected override void OnStarted() => _btnHeroUpgrade.Clicked += () => DataManager.ContentUnlock.OpenContent(ContentsType.Promote, () =>
    {
        if (_btnHeroUpgrade.LooksEnabled) _content.OnReqHeroUpgrade();
        else HeroUpConsumeListItem.TellMissing(_costs);
    });

    public sealed record HeroUpgradeData(
        List<HeroUpConsumeListItem.HeroUpConsumeListItemData> Costs, int CurLv, int CurMaxLv, int NextMaxLv, long[] CurStatValues, long[] NextStatValues);
}
