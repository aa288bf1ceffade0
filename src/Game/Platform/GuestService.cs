namespace Game.Platform;

/// <summary>Who plays without a sign-in has no game services.</summary>
public sealed class GuestService;
