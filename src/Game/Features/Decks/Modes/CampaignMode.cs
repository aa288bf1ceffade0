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

        // The story stays on the screen until the battle takes its place, so it begins only when nothing can keep the battle back.
        Prepare(
            () => Network.Campaign.PrepareStageAsync(
                deck, heroes, stage, Requests.NetworkHandler.TransactionId, _ => GameService.Instance.StoryManager.CheckAndPlayStageStartStory(stage, GoIngame)),
            log => Network.Campaign.ClientPrepareAsync(log, stage),
            deck.HelperId);
    }

    public override void SetCurrentDeckHelper(int helperId)
    {
        base.SetCurrentDeckHelper(helperId);
        Data.Campaign.CurrentHelperId = helperId;
    }

    protected override void PerformUsedDecksResponse() => AddUsedDecks(Data.Campaign.UsedDecksResponse?.Decks);

    protected override void PerformEnemyDecks() => AddBossWave(Data.Campaign.CampaignData, Data.Campaign.GetMainBossIndex());
}
