using Game.Ui.Rows.Heroes;
using QvApiModels.SkyIsland;
using QvMetaTable.Defines;

namespace Game.Features.Decks.Modes;

/// <summary>A stage of a sky island. On the clown's island heroes are cursed bit by bit, until they stay at home.</summary>
public sealed class SkyIslandMode : GameModeProcessor
{
    public override bool IsReadyForBattle(out Action? fail)
    {
        if (!IsComplete(out fail)) return false;
        if (!CurrentDeck.HeroMetaIds.Exists(static id => ClownCursed(id).IsBanned)) return IsEnoughApCheck(out fail);
        fail = TellOfMissingHeroes;
        return false;
    }

    public override void StartBattle(Action? fail)
    {
        if (Data.SkyIsland.SkyIslandStageData is not { } stage) return;
        var heroes = CurrentDeck.HeroMetaIds;
        var deck = ToDeck<Deck>();
        Data.SkyIsland.CurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = heroes };
        Prepare(
            () => Network.SkyIsland.PrepareStageAsync(deck, heroes, stage.Id, static _ => GoIngame()),
            log => Network.SkyIsland.ClientPrepareAsync(log, stage.Id),
            CurrentDeck.HelperId);
    }

    public override void SetCurrentDeck(int deckIndex)
    {
        Data.SkyIsland.CurrentDeckIndex = deckIndex;
        base.SetCurrentDeck(deckIndex);
    }

    public override void SetCurrentDeckHelper(int helperId)
    {
        base.SetCurrentDeckHelper(helperId);
        Data.SkyIsland.CurrentHelperId = helperId;
    }

    public override void PerformDeckHeroListItemData(DeckHeroItem.ItemData data) => (data.ClownCursedStack, data.IsCursedBan) = ClownCursed(data.UnitMetaId);

    protected override void PerformUsedDecksResponse() => AddUsedDecks(Data.SkyIsland.UsedDecksResponse?.Decks);

    protected override void PerformEnemyDecks() => AddBossWave(Data.SkyIsland.SkyIslandStageData);

    protected override void PerformStageEffectIds() => AddStageEffectId(Data.SkyIsland.SkyIslandStageData?.StageEffect ?? 0);

    private static (int Stack, bool IsBanned) ClownCursed(int unitMetaId)
    {
        if (Data.SkyIsland.SkyIslandStageData is not { IslandType: IslandType.Circus }) return default;
        return Data.SkyIsland.CursedHeroes.Find(hero => hero.HeroMetaId == unitMetaId) is { } cursed
            ? (cursed.Amount, cursed.Amount >= Tables.ConstantRepository.GetInt(ConstantKeys.Clown_Curse_Max))
            : default;
    }
}
