namespace Game.Platform.Sponsors;

/// <summary>Somebody who makes films about the game, and whom a player can support.</summary>
public sealed record CreatorInfo(
    string? PayCode, string? FanTitle, string? Comment, string? ChannelName, string? ImageUrl, string? CreatorNickname, string? ChannelAddress);
