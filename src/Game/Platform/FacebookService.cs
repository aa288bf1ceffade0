namespace Game.Platform;

/// <summary>A sign-in without game services of its own.</summary>
public sealed class FacebookService;
