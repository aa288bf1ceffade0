using System.Security.Cryptography;
using System.Text;
using QvApiModels.ErrorCodes;
using QvApiModels.Notification;

namespace LocalServer.Auth;

/// <summary>A player has one session at a time. It outlives a restart of the server; the file knows only its hash.</summary>
internal static class Sessions
{
    public static string Open(Player player)
    {
        if (player.Account.SessionKey is { } older)
        {
            var notice = new SystemNotification { NotiType = SystemNotificationType.DuplicateLogin };
            player.Call.AfterCommit(() => player.Call.Realm.Push.Dismiss(older, notice));
        }

        Close(player);
        string id = RandomNumberGenerator.GetHexString(48, lowercase: true);
        player.Account.SessionKey = KeyOf(id);
        player.Call.World<Session>(player.Account.SessionKey).UserId = player.Id;
        return id;
    }

    /// <summary>Makes the session's player the one who calls, or refuses.</summary>
    public static void Resume(Call call, string id)
    {
        Session? session = call.Find<Session>(KeyOf(id));
        call.Player = (session == null ? null : call.FindPlayer(session.UserId)) ?? throw new Refusal(QvErrorCode.ECA_INVALID_SESSIONID);
        call.SessionId = id;
    }

    public static void Close(Player player)
    {
        if (player.Account.SessionKey is { } key) player.Call.Remove<Session>(key);
        player.Account.SessionKey = null;
    }

    /// <summary>What a secret is stored and looked up by.</summary>
    public static string KeyOf(string secret) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    private sealed class Session
    {
        public long UserId { get; set; }
    }
}
