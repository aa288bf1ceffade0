/*
 * Holds the state behind the application page: the resting heroes, the player's defence and
 * whether they have applied. OnReqParticipate fetches the answer, and Show fills Data before the
 * page opens. OnParticipate leads to the deck setup, which reports back through a callback on
 * DataManager.TopHonor; OnChanged then rebuilds the defence and tells the caller. The page calls
 * OnEndContent as it closes, which closes the popups and resets the game mode.
 */
using Game.Data;
using Game.Ui.Pages;
using Game.Ui.Rows.Heroes;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;

namespace Game.Features.Leagues;

/// <summary>Before the league of honour: who has to stay at home this season, and the troop with which one applies.</summary>
public sealed class TopHonorParticipateContent : ArenaContent
{
    private TopHonorParticipatePage? _page;
    private Action? _actChange;

    public Info? Data { get; private set; }

    /// <param name="endAt">When the league begins.</param>
    /// <param name="actChange">Hears that the player has applied, or has changed the troop.</param>
    public async Task OnReqParticipate(long endAt, Action? actChange)
    {
        _actChange = actChange;
        var answer = await NetworkHandler.TopHonor.GetTopHonorLeaguePrepareInfoAsync();
        if (answer != null && !IsGone) await Show(answer, endAt);
    }

    public async Task Show(TopHonorPrepareInfoResponse answer, long endAt)
    {
        // Kept in the shared manager because OnChanged rebuilds the defence from there.
        DataManager.TopHonor.SetLeaguePrepareInfoResponse(answer);
        // SetDefence does nothing while Data is null, so this has to come before it.
        Data = new Info { EndAt = endAt };
        Data.BanHeroDatas.AddRange((answer.BanHeroMetaId ?? []).Select(static (id, i) => new UnitListItem.UnitListItemData(id, 0, 0, false, i)));
        SetDefence(answer);
        DataManager.GameMode.SetGameMode(GameMode.TopHonorLeague);
        await PageManager.OpenPageAsync(PageId.TopHonorParticipate, page =>
        {
            _page = (TopHonorParticipatePage)page;
            _page.OnInitialize(this);
        });
    }

    /// <summary>Chooses who defends. Keeping that troop is the application.</summary>
    public async Task OnParticipate()
    {
        var honour = DataManager.TopHonor;
        if (await NetworkHandler.TopHonor.GetTopHonorLeaguePrepareDeckInfoAsync() is not { } answer || IsGone) return;
        honour.SetLeaguePrepareUsedDeckResponse(answer);
        // Set before the setup opens, so that a change is heard. It works once: OnChanged removes
        // it.
        honour.OnChangeTopHonorPrepareDeck = OnChanged;
        honour.SetLeagueDeckSetupMode(TopHonorDataManager.LeagueDeckSetupMode.ParticipateMode);
        var troop = await OpenDeckSetup();
        troop.SetHeroes(answer.DefDeck?.HeroIds ?? []);
    }

    public override void OnEndContent()
    {
        PopupManager.CloseAll();
        _actChange = null;
        DataManager.GameMode.ResetCampaignMode();
    }

    private void OnChanged()
    {
        DataManager.TopHonor.OnChangeTopHonorPrepareDeck = null;
        SetDefence(DataManager.TopHonor.LeaguePrepareInfoResponse);
        _actChange?.Invoke();
    }

    /// <summary>Heroes whom the player does not have any more are left out.</summary>
    private void SetDefence(TopHonorPrepareInfoResponse? answer)
    {
        if (Data is not { } data) return;
        // A missing answer counts as not applied.
        data.IsParticipate = answer is { Participate: true };
        // The same list is refilled after each change, so without this the old heroes would stay
        // in it.
        data.DefDeckDatas.Clear();
        int slot = 0;
        foreach (long id in answer?.DefDeck?.HeroIds ?? [])
        {
            if (DataManager.Hero.GetHeroInventoryUnit(id) is { } hero)
                data.DefDeckDatas.Add(new HeroListItemLarge.HeroListItemLargeData(hero, DataManager.Hero.GetUnitPower(hero.UnitMetaId), false, slot));
            // Counts missing heroes too, so the others keep their places: of ids 5, 7 and 9 with 7
            // gone, 5 gets slot 0 and 9 gets slot 2.
            slot++;
        }
    }

    public sealed class Info
    {
        /// <summary>The player has applied.</summary>
        public bool IsParticipate { get; set; }

        public List<UnitListItem.UnitListItemData> BanHeroDatas { get; } = [];

        public List<HeroListItemLarge.HeroListItemLargeData> DefDeckDatas { get; } = [];

        /// <summary>
        /// Summed anew at each read, so it follows every SetDefence. It is 0 for an empty troop.
        /// </summary>
        public int DefDeckPower => DefDeckDatas.Sum(static hero => hero.Power);

        public long EndAt { get; set; }
    }
}
