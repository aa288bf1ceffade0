using System.Collections.Concurrent;
using System.Net.WebSockets;
using System.Text.Json;
using LocalServer.Auth;
using LocalServer.Chat;
using Microsoft.AspNetCore.Http;
using QvApiModels.Json;
using QvApiModels.Notification;

namespace LocalServer.Push;

/// <summary>The push channel: a socket for each signed-in client, which hears the topics that it asked for and may hear.</summary>
internal sealed class PushHub
{
    private const string SessionCookie = "QVCK-SESSION-ID";
    private readonly ConcurrentDictionary<Subscriber, byte> _subscribers = new();

    /// <summary>All topics that somebody listens to.</summary>
    public IEnumerable<string> Topics => _subscribers.Keys.SelectMany(subscriber => subscriber.Topics).Distinct();

    public async Task Serve(HttpContext context, Realm realm)
    {
        string sessionId = context.Request.Cookies[SessionCookie] ?? "";
        if (!context.WebSockets.IsWebSocketRequest || WithSession(realm, sessionId, static call => call.Player.Id) is not (> 0 and var userId))
        {
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return;
        }

        using WebSocket socket = await context.WebSockets.AcceptWebSocketAsync();
        var subscriber = new Subscriber(socket, userId, sessionId, topic => WithSession(realm, sessionId, call => MayHear(call, topic)));
        _subscribers[subscriber] = 0;
        try
        {
            await subscriber.Run();
        }
        finally
        {
            _subscribers.TryRemove(subscriber, out _);
        }
    }

    public void Publish<T>(string topic, T message)
    {
        byte[]? frame = null;
        foreach (Subscriber subscriber in _subscribers.Keys)
            if (subscriber.Hears(topic)) subscriber.Send(frame ??= Frame(topic, message));
    }

    /// <summary>Takes a topic from a player who has lost the right to it.</summary>
    public void Silence(long userId, string topic)
    {
        foreach (Subscriber subscriber in _subscribers.Keys)
            if (subscriber.UserId == userId) subscriber.Drop(topic);
    }

    /// <summary>Closes the sockets of a session that has ended, after a last notice if there is one.</summary>
    public void Dismiss(string sessionKey, SystemNotification? notice)
    {
        foreach (Subscriber subscriber in _subscribers.Keys.Where(subscriber => Sessions.KeyOf(subscriber.SessionId) == sessionKey))
        {
            if (notice != null) subscriber.Send(Frame(SystemNotification.NotificationTopicPersonal(subscriber.SessionId), notice));
            subscriber.Close();
        }
    }

    public void CloseAll()
    {
        foreach (Subscriber subscriber in _subscribers.Keys) subscriber.Close();
    }

    private static bool MayHear(Call call, string topic) => topic.StartsWith(ChatRoom.TopicPrefix, StringComparison.Ordinal)
        ? ChatRoom.IsOpenTo(call.Player, topic[ChatRoom.TopicPrefix.Length..])
        : topic is SystemNotification.NotificationTopicMaintenance or SystemNotification.NotificationTopicBroadcast
            || topic == SystemNotification.NotificationTopicPersonal(call.SessionId!);

    private static T? WithSession<T>(Realm realm, string sessionId, Func<Call, T> ask)
    {
        try
        {
            return realm.Run(call =>
            {
                Sessions.Resume(call, sessionId);
                return ask(call);
            });
        }
        catch (Refusal)
        {
            return default;
        }
    }

    private static byte[] Frame<T>(string topic, T message) =>
        JsonSerializer.SerializeToUtf8Bytes(new { Topic = topic, Message = JsonSerializer.Serialize(message, WireJson.Options) }, WireJson.Options);
}
