using Game.Services;
using QvApiModels.ChallengeTower;

namespace Game.Features.Decks.Modes;

/// <summary>A floor of the tower.</summary>
public sealed class ChallengeTowerMode : GameModeProcessor
{
    private readonly int _floor = Data.ChallengeTower.CurrentPlayingStageId;

    public override bool IsReadyForBattle(out Action? fail) => IsComplete(out fail) && IsEnoughApCheck(out fail);

    public override void StartBattle(Action? fail)
    {
        var (tower, heroes) = (Data.ChallengeTower, CurrentDeck.HeroMetaIds);

        // A new season has none of the player's floors. The tower says so when it is seen again.
        if (tower.SeasonEndTime > 0 && Util.GetTimeMs(tower.SeasonEndTime) <= TimeSpan.Zero)
        {
            fail?.Invoke();
            return;
        }

        var deck = ToDeck<Deck>();
        tower.CurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = heroes };
        Prepare(
            () => Network.ChallengeTower.PrepareAsync(deck, heroes, _floor, static _ => GoIngame()),
            log => Network.ChallengeTower.ClientPrepareAsync(log, _floor),
            CurrentDeck.HelperId);
    }

    public override void SetCurrentDeckHelper(int helperId)
    {
        base.SetCurrentDeckHelper(helperId);
        Data.ChallengeTower.CurrentHelperId = helperId;
    }

    public override void OnReturn() => Data.ChallengeTower.SetTowerDataToPlay(_floor);

    protected override void PerformUsedDecksResponse() => AddUsedDecks(Data.ChallengeTower.UsedDecksResponse?.Decks);

    protected override void PerformEnemyDecks()
    {
        if (Data.ChallengeTower.TowerData is not { } floor) return;
        AddEnemyDeck(floor.W1M1Unit, floor.W1M1Lv);
        AddEnemyDeck(floor.W1M2Unit, floor.W1M2Lv);
        AddEnemyDeck(floor.W1M3Unit, floor.W1M3Lv);
        AddEnemyDeck(floor.W1M4Unit, floor.W1M4Lv);
        AddEnemyDeck(floor.W1M5Unit, floor.W1M5Lv);
    }

    protected override void PerformStageEffectIds()
    {
        if (Data.ChallengeTower.TowerData is { } floor) AddStageEffectId(Tables.StageEffectRepository.Get(floor.StageEffectType)?.Id ?? 0);
    }
}
