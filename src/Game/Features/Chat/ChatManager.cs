using Game.Services.Texts;
using Game.Shell;
using QvEngine;
using QvSdk;

namespace Game.Features.Chat;

/// <summary>
/// The chat, from the login on: the channels that the player sits in, what is said there, whom they do not want to hear, and what the server
/// calls out to everybody.
/// </summary>
public sealed partial class ChatManager : Component
{
    /// <summary>Connecting, hanging up and changing the channel wait for each other.</summary>
    private readonly SemaphoreSlim _turn = new(1);

    private bool _isOpen;

    /// <summary>There is something new to read, or somebody was blocked or is heard again.</summary>
    public event Action? ActionRefreshMessage;

    private static GameService Game => GameService.Instance;

    // A restart of the game makes another line.
    private static QvClient Client => Game.NetworkHandler.Client ?? throw new InvalidOperationException("Nobody has signed in.");

    private static Notification Notification => Client.Notification;

    /// <summary>Connects, unless that was done. After a failure the next call tries again.</summary>
    public Task OnInitializeAsync() => InTurn(() => _isOpen ? Task.CompletedTask : Connect());

    /// <summary>Connects anew: after the login, and when the player's guild has changed.</summary>
    /// <param name="done">Only when it worked.</param>
    public async Task OnReInitializeAsync(Action? done)
    {
        await InTurn(async () =>
        {
            await HangUp();
            await Connect();
        });
        done?.Invoke();
    }

    /// <summary>The player signs out: they leave their seat, hear nothing any more, and whoever comes next sees nothing of theirs.</summary>
    /// <param name="done">Runs at once.</param>
    /// <returns>Ends when the server knows, for whatever must not come before.</returns>
    public Task Disconnect(Action? done)
    {
        var leaving = Task.CompletedTask;
        if (Game.NetworkHandler.Client is { } client)
        {
            leaving = Leave(client);
            _ = InTurn(HangUp);
        }

        _logs.Clear();
        _community = null;
        done?.Invoke();
        return leaving;
    }

    /// <summary>Looks which channels the player sits in now, and listens to them.</summary>
    public async Task OnReSubscribeAsync(Action? done)
    {
        await InTurn(async () =>
        {
            await ReadChannels();
            await ReadBlackList();
        });
        EnableSend();
        done?.Invoke();
    }

    protected override void OnCreated() => Game.NetworkHandler.PushLineReturned += () => CatchUpIn(SecondsUntilHeard);

    private async Task InTurn(Func<Task> step)
    {
        await _turn.WaitAsync();
        try
        {
            await step();
        }
        catch (Exception fault)
        {
            Log.Warning($"The chat: {fault.Message}");
            throw;
        }
        finally
        {
            _turn.Release();
        }
    }

    private static async Task Leave(QvClient client)
    {
        try
        {
            await client.Chat.ExitLocalChannelAsync();
        }
        catch (Exception fault) when (IsOutage(fault))
        {
            Log.Info($"The chat was left without a word: {fault.Message}");
        }
    }

    private async Task Connect()
    {
        try
        {
            ResLocalChannel = await Client.Chat.JoinLocalChannelAsync(ValidateNationLanguage.GetChatChannelCode(), null, false);
            await ReadChannels();
            SubscribeNotices();
            await Notification.StartAsync();
            await ReadBlackList();
            EnableSend();
            _isOpen = true;
        }
        catch
        {
            // What was begun is undone, so that the next attempt starts from nothing.
            await HangUp();
            throw;
        }
    }

    private async Task HangUp()
    {
        _isOpen = false;
        _listensTo = [];
        await Notification.StopAsync();
    }

    /// <summary>Null for a channel in which the player does not sit.</summary>
    private ChatLog? LogOf(string? channelId)
    {
        if (string.IsNullOrEmpty(channelId) || (channelId != LocalChannel && channelId != GuildChannel)) return null;
        if (!_logs.TryGetValue(channelId, out var log)) _logs.Add(channelId, log = new ChatLog());
        return log;
    }

    private void Refresh()
    {
        if (_community != null) _ = _community.RefreshMessages();
        ActionRefreshMessage?.Invoke();
    }
}
