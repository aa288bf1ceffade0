using QvMetaTable.Tables;

namespace Game.Ui.Popups;

/// <summary>What the popup about a helper is to show.</summary>
/// <param name="IsAnim">Whether the helper makes an entrance.</param>
/// <param name="IsRewarded">Whether the player has just got it.</param>
public sealed record HelperToShow(HelperData Helper, bool IsAnim, bool IsRewarded);
