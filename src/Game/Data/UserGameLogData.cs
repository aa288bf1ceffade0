namespace Game.Data;

/// <summary>A line of what a player has achieved, as the profile shows it.</summary>
public sealed record UserGameLogData(int Id, string StrTitle, string StrValue);
