using Game.Data;
using Game.Shell;
using Game.Ui.Rows.Heroes;
using QvApiModels.League.TopHonor;

namespace Game.Features.Decks.Modes;

/// <summary>The league of the highest: an attack, or the troop with which one takes part. Nobody fights twice.</summary>
public sealed class TopHonorLeagueMode : GameModeProcessor
{
    public override TimeSpan EndTime => TopHonor.GetTopHonorStateEndTime(TopHonor.SelectResponse?.TopHonor?.EndAt ?? 0);

    private static TopHonorDataManager TopHonor => Data.TopHonor;

    public override bool IsReadyForBattle(out Action? fail)
    {
        if (!IsComplete(out fail)) return false;
        if (!CurrentDeck.HeroIds.Exists(TopHonor.IsLeagueAlreadyUsedHero)) return IsEnoughApCheck(out fail);
        fail = TellOfMissingHeroes;
        return false;
    }

    public override void StartBattle(Action? fail)
    {
        var (opponent, heroes) = (TopHonor.LeagueCurrentOpponentUserId, CurrentDeck.HeroMetaIds);
        var deck = new Deck { Name = CurrentDeck.Name, HeroIds = CurrentDeck.HeroIds };
        TopHonor.LeagueCurrentDeck = new TopHonorLeagueBattlePrepareRequest { OpponentUserId = opponent, AttackDeck = deck, HeroMetaIds = heroes };
        Prepare(
            () => Network.TopHonor.TopHonorLeaguePrepareAsync(opponent, deck, heroes, OnResPrepare),
            log => Network.TopHonor.ClientTopHonorLeaguePrepareAsync(log, opponent));
    }

    public override void PerformOpponentHeroDeck()
    {
        if (TopHonor.GetLeagueOpponents() is not { } opponent) return;
        OpponentHeroDeck = new OpponentHeroDeck(
            opponent.Nickname ?? "", opponent.ThumbnailMetaId, opponent.FrameMetaId, opponent.Power,
            GetOpponentHeroes(opponent.Heroes, TopHonor.GetFateBuffAsync(opponent.UserId)));
    }

    public override void UpdateDefenderDeck(Action done)
    {
        var deck = new Deck { Name = CurrentDeck.Name, HeroIds = CurrentDeck.HeroIds };
        Network.TopHonor.TopHonorPrepareAsync(deck, CurrentDeck.HeroMetaIds, answer =>
        {
            // Whoever did not take part so far has just applied for it.
            bool isKnown = TopHonor.LeaguePrepareInfoResponse is { Participate: true };
            GameService.Instance.ToastManager.ShowSystemMsgStringId(isKnown ? "Guild_War_Defense_Team_Setup_Complete_Toast" : "Top_Honor_Completed_Apply_Toast");
            TopHonor.SetLeaguePrepareInfoResponse(answer);
            TopHonor.OnChangeTopHonorPrepareDeck?.Invoke();
            done();
        });
    }

    public override void PerformDeckHeroListItemData(DeckHeroItem.ItemData data) =>
        data.IsLock = TopHonor.DeckSetupMode != TopHonorDataManager.LeagueDeckSetupMode.ParticipateMode && TopHonor.IsLeagueAlreadyUsedHero(data.HeroId);

    private void OnResPrepare(TopHonorLeagueBattlePrepareResponse answer)
    {
        TopHonor.SetLeagueCurrentOpponentInfo(answer.Opponent);
        (TopHonor.MyIngamePower, TopHonor.OpponentIngamePower) = (GetCurrentDeckHeroPower(), OpponentHeroDeck?.Power ?? 0);
        GoIngameAndCount();
    }
}
