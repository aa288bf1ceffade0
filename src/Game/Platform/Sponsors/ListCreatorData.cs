namespace Game.Platform.Sponsors;

/// <summary>Somebody who makes films about the game, as the service lists them, with how many players support them.</summary>
public sealed record ListCreatorData(
    string? ChannelName, string? ChannelAddress, string? GameServer, string? CreatorNickname, string? PayCode, string? FanTitle, string? Comment, string? GameCode,
    int SponsorCount, long CreatorGameId, string? CreatorEmail, string? ImageUrl);
