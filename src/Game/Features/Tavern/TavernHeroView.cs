namespace Game.Features.Tavern;

/// <summary>The regulars wait for whoever comes.</summary>
public sealed class TavernHeroView : TavernView;
