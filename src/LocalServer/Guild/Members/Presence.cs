using LocalServer.People;

namespace LocalServer.Guild.Members;

/// <summary>Whether a member is playing now, and when they last came and went. Times are Unix milliseconds.</summary>
internal readonly record struct Presence(bool IsOnline, long CameAt, long LeftAt)
{
    /// <summary>A client in the lobby reports every fifteen minutes.</summary>
    private const long Silence = 20 * Calendar.Minute;

    private const long Visit = 30 * Calendar.Minute;
    private const double ChanceOfVisit = 0.17;

    /// <param name="heardAt">When they last spoke in the guild's chat.</param>
    public static Presence Of(Call call, Lodge.Member member, long heardAt)
    {
        long userId = member.UserId;
        if (Crowd.Has(userId)) return MadeUp(userId, call.NowMs).OrSince(Math.Max(member.JoinedAt, heardAt), call.NowMs);
        Account account = GuildRecords.AccountOf(call, userId);
        long seenAt = Math.Max(account.LastLoginAt, call.Find<GuildSeat>(userId)?.SeenAt ?? 0);
        bool isOnline = userId == call.Player.Id || (seenAt > account.LastLogoutAt && call.NowMs - seenAt < Silence);
        return new Presence(isOnline, account.LastLoginAt, Math.Max(seenAt, account.LastLogoutAt));
    }

    /// <summary>The time itself when a made-up member is there then, else one within their last visit before it: who does something has come for it.</summary>
    public static long WhileThere(long userId, long time)
    {
        Presence last = MadeUp(userId, time);
        return last.IsOnline ? time : last.CameAt + (time % Visit);
    }

    private static Presence MadeUp(long userId, long now)
    {
        // Each has their own minute, or a whole guild would come and go at once.
        long shift = new SeededDice("visit minute", userId).Below(Visit);
        long current = (now - shift) / Visit, last = current;
        while (!new SeededDice("guild visit", userId, last).Happens(ChanceOfVisit)) last--;
        long cameAt = (last * Visit) + shift;
        return new Presence(last == current, cameAt, Math.Min(now, cameAt + Visit));
    }

    /// <summary>Somebody who did something at that time was there, and stayed for a while.</summary>
    private Presence OrSince(long time, long now)
    {
        long leftAt = time + (Visit / 2);
        if (leftAt <= LeftAt) return this;
        return new Presence(IsOnline || now < leftAt, Math.Max(CameAt, time), Math.Min(now, leftAt));
    }
}
