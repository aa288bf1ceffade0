using QvApiModels.Advent;

namespace Game.Data;

/// <summary>The team that goes into a battle of a parade.</summary>
/// <param name="HeroMetaIds">The units of its heroes.</param>
public sealed record AdventDeck(Deck Deck, List<int> HeroMetaIds);
