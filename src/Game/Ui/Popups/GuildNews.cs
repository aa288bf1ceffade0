namespace Game.Ui.Popups;

/// <summary>A message about a guild, below its mark.</summary>
/// <param name="Confirm">What the key says, or null for its usual word.</param>
public sealed record GuildNews(int MarkId, string Message, Action? Done, string? Confirm = null);
