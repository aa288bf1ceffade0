using Game.Shell;
using QvApiModels.Campaign;

namespace Game.Features.Decks.Modes;

/// <summary>The next stage of the road.</summary>
public sealed class CampaignMode : GameModeProcessor
{
    public override bool IsReadyForBattle(out Action? fail) => IsComplete(out fail) && IsEnoughApCheck(out fail);

    public override void StartBattle(Action? fail)
    {
        var (campaign, heroes) = (Data.Campaign, CurrentDeck.HeroMetaIds);
        var deck = ToDeck<Deck>();
        int stage = campaign.CurrentStageId;
        campaign.CurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = heroes };

        // Whoever leaves the game while the story is told has paid for nothing yet.
        GameService.Instance.StoryManager.CheckAndPlayStageStartStory(stage, () => Prepare(
            () => Network.Campaign.PrepareStageAsync(deck, heroes, stage, Requests.NetworkHandler.TransactionId, static _ => GoIngame(), LeaveStory),
            log => Network.Campaign.ClientPrepareAsync(log, stage),
            deck.HelperId));
    }

    public override void SetCurrentDeckHelper(int helperId)
    {
        base.SetCurrentDeckHelper(helperId);
        Data.Campaign.CurrentHelperId = helperId;
    }

    protected override void PerformUsedDecksResponse() => AddUsedDecks(Data.Campaign.UsedDecksResponse?.Decks);

    protected override void PerformEnemyDecks() => AddBossWave(Data.Campaign.CampaignData, Data.Campaign.GetMainBossIndex());
}
