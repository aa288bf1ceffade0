namespace LocalServer.Missions;

/// <summary>A step of the season's or an event's pass, reached at so many points.</summary>
internal sealed record PassStep(int Id, int Number, int Points, int FreeRewardId, int PaidRewardId);
