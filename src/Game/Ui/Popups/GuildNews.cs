namespace Game.Ui.Popups;

/// <summary>A message about a guild, below its mark.</summary>
public sealed record GuildNews(int MarkId, string Message, Action? Done);
