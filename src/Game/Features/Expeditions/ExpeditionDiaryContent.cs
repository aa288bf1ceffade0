/*
 * Turns the diary of a finished expedition into rows for the diary popup and passes the finds on
 * to the result. SetData comes first and builds both lists, OnStartContent opens the popup, and
 * the popup calls OnResult when the player closes it. The callback given to SetData isn't called
 * here but travels on to the result content.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Expeditions;
using QvApiModels.Expedition;
using QvEngine;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Expeditions;

/// <summary>What a party went through, which it tells before it unpacks.</summary>
public sealed class ExpeditionDiaryContent : ContentBase
{
    private readonly List<ExpeditionResultListItem.ItemData> _bonusRewards = [];
    private ExpeditionResultView? _result;
    private Action? _done;

    public ExpeditionDiary Diary { get; private set; } = new();

    public ExpeditionData? ExpeditionData { get; private set; }

    public List<ExpeditionDiaryListItem.ExpeditionDiaryListItemData> ListItemDatas { get; } = [];

    /// <param name="done">When everything has been seen.</param>
    public void SetData(int expeditionId, ExpeditionDiary? diary, ExpeditionResultView? result, Action? done)
    {
        (Diary, _result, _done) = (diary ?? new(), result, done);
        ExpeditionData = MetaTableManager.ExpeditionRepository.Get(expeditionId);
        ListItemDatas.Clear();
        _bonusRewards.Clear();
        foreach (int id in Diary.DiaryMetaIds ?? [])
        {
            // Unknown ids are left out. The index is taken from the rows so far, so it has no
            // gaps: if the second of three ids is unknown, the rows get 0 and 1.
            if (MetaTableManager.ExpeditionDiaryRepository.Get(id) is not { } entry) continue;
            // Drawn once per entry, so the row and its reward show the same hero even when chance
            // picks one. Zero means no hero.
            int hero = GetHeroMetaId(entry.DiaryType, Diary.HeroMetaIds ?? []);
            ListItemDatas.Add(new() { Index = ListItemDatas.Count, Data = entry, IconMetaId = hero, IsPlus = entry.BonusPointValue >= 0 });
            // The index stays unset here, because ExpeditionResultContent.SetData numbers these
            // finds after its own.
            if (entry.RewardId > 0)
                _bonusRewards.Add(new() { Data = entry, IconMetaId = hero, ListItemData = UIUtils.GetRewardData(entry.RewardType, entry.RewardId, entry.RewardCount, 0) });
        }
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.ExpeditionDiary, popup => ((ExpeditionDiaryPopup)popup).OnInitialize(this), false);

    /// <summary>Completes when the finds are on the table.</summary>
    public Task OnResult()
    {
        var unpacking = OfScene<ExpeditionResultContent>();
        unpacking.SetData(Diary, ExpeditionData, _result ?? new(), _bonusRewards, _done);
        return unpacking.OnStartContentAsync();
    }

    /// <summary>Anybody of the party writes about what happened to all; other entries know whom they are about.</summary>
    private static int GetHeroMetaId(DiaryType type, List<int> heroes) =>
        type is DiaryType.Common or DiaryType.Area && heroes.Count > 0 ? heroes[Chance.Range(0, heroes.Count)] : 0;
}
