using QvMetaTable.Tables;

namespace Game.Ui.Popups;

/// <summary>What the popup about a hero is to show.</summary>
/// <param name="Costume">Null for the usual clothes.</param>
/// <param name="IsAnim">Whether the hero makes an entrance.</param>
/// <param name="IsNew">Whether the player never had it before.</param>
/// <param name="IsRewarded">Whether the player has just got it.</param>
public sealed record UnitToShow(UnitData Unit, UnitCostumeData? Costume, int PromoteCount, bool IsAnim, bool IsNew, bool IsRewarded)
{
    /// <summary>It is about the costume, not about the hero, who may never have come.</summary>
    public bool IsAboutCostume { get; init; }
}
