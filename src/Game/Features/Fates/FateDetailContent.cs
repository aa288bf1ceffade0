/*
 * Holds what is shown of one fate and carries out what the player does there. SetData builds the
 * slots and steps from the tables and the hero data, so it must come before OnStartContent, whose
 * page reads them. A taken gift or a grown hero is written to DataManager.Hero first and then read
 * back through UpdateView, which runs SetData again and redraws the open page. Leaving calls back
 * whoever opened the fate.
 */
using Game.Data;
using Game.Features.Heroes;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Fates;
using QvApiModels.Hero;
using QvMetaTable.Tables;

namespace Game.Features.Fates;

/// <summary>One fate: its heroes, and what comes of it step by step.</summary>
public sealed class FateDetailContent : ContentBase
{
    private FateDetailPage? _view;
    private Action? _done;
    private bool _isRequest;

    public FateData Fate { get; private set; } = null!;

    public List<FateDetailSlotListItem.ItemData> SlotDatas { get; private set; } = [];

    public List<FateDetailListItem.ItemData> ItemDatas { get; private set; } = [];

    /// <summary>How many steps are done.</summary>
    public int ProgressCount { get; private set; }

    /// <summary>The step whose gift the heroes have now; the first one until there is any.</summary>
    public int ApplyIndex => Math.Max(0, ItemDatas.FindIndex(static step => step.IsApply));

    /// <param name="done">When the player leaves.</param>
    public void SetData(int fateId, Action? done)
    {
        // An unknown id leaves the former fate, lists and callback as they were.
        if (MetaTableManager.FateRepository.Get(fateId) is not { } fate) return;
        (Fate, _done) = (fate, done);
        // The index is taken before empty places drop out, so hero ids 11, 0, 13 give slots with
        // indexes 0 and 2.
        SlotDatas = [.. fate.HeroIds.Select(static (hero, i) => (hero.HeroId, Index: i)).Where(static hero => hero.HeroId > 0)
            .Select(static hero => new FateDetailSlotListItem.ItemData(hero.HeroId, hero.Index))];
        // A fate without stored state gets no steps and a progress of zero.
        var (state, applied) = (DataManager.Hero.GetFateInfoData(fateId), DataManager.Hero.GetFateApplyMetaId(fateId));
        ProgressCount = state?.FateLvCount ?? 0;
        ItemDatas = [.. (state?.FateLvData ?? []).Select((step, i) => new FateDetailListItem.ItemData(step, step.Id == applied, i))];
    }

    public override void OnStartContent() => PageManager.OpenPage(PageId.FateDetail, page =>
    {
        _view = (FateDetailPage)page;
        _view.OnInitialize(this);
    });

    public override void OnEndContent()
    {
        base.OnEndContent();
        _done?.Invoke();
    }

    /// <summary>Takes a step's present, once.</summary>
    public async Task OnReqRewarded(FateDetailListItem.ItemData step)
    {
        // A second tap during a request is turned away here, as are steps that are unfinished,
        // already rewarded or without table data.
        if (_isRequest || step is not { IsComplete: true, IsRewarded: false, MetaData: { } level }) return;
        _isRequest = true;
        await NetworkHandler.Hero.GetFateRewardAsync(Fate.Id, level.Id, answer =>
        {
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
            if (answer.FateData is { } state) Refresh(state);
            PopupManager.OpenRewardPopup(UIUtils.GetRewardList(answer.Acquires));
            DataManager.Hero.SetFateLobbyResponse();
        });
        _isRequest = false;
    }

    /// <summary>A hero of the player can grow on the spot; somebody else is only introduced.</summary>
    public void OnSelectHero(FateDetailSlotListItem.ItemData hero)
    {
        if (hero.MetaData is not { } unit) return;
        if (!hero.IsAcquiredHero)
        {
            _ = PopupManager.OpenCommonUnitInfoPopup(unit, false);
            return;
        }

        var detail = OfScene<HeroDetailContent>();
        detail.SetHeroData(PageId.FateDetail, unit.Id, () => _ = RefreshFates());
        _ = detail.OnStartContentAsync();
    }

    public void OnStoryPage() => PageManager.OpenPage(PageId.FateStory, page => ((FateStoryPage)page).SetData(Fate));

    /// <summary>A hero who has grown may bring more than one fate on.</summary>
    private async Task RefreshFates()
    {
        if (await NetworkHandler.Hero.GetFateList() is not { } answer) return;
        DataManager.Hero.SetFateResponse(answer);
        UpdateView();
    }

    private void Refresh(FateInfo state)
    {
        // Steps are put in order of id because their position becomes the index that the page and
        // ApplyIndex use.
        state.FateLvData = [.. (state.FateLvData ?? []).OrderBy(static level => level.Id)];
        DataManager.Hero.SetFateInfo(state);
        // The state is stored for whichever fate it names, but the view is redrawn only if that is
        // the one shown.
        if (Fate.Id == state.Id) UpdateView();
    }

    private void UpdateView()
    {
        // Answers can arrive after the content is gone; nothing is rebuilt then.
        if (IsGone) return;
        SetData(Fate.Id, _done);
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }
}
