using QvApiModels.Chat;
using QvSdk;

namespace Game.Features.Chat;

/// <summary>Something that the player says, until the server passes it on. However often it is sent, it is said once.</summary>
public sealed class ChatDelivery(Responses.ChatMessage message)
{
    private readonly PlayerAction _action = new();

    public Responses.ChatMessage Message { get; } = message;

    /// <summary>Nobody has heard it. It can be sent again.</summary>
    public bool HasFailed { get; private set; }

    public async Task<Responses.ChatMessage> Send(QvClient client)
    {
        HasFailed = false;
        try
        {
            return await _action.Run(() => client.Chat.SendAsync(Message.ChannelId, Message.MessageType, Message.Message));
        }
        catch
        {
            HasFailed = true;
            throw;
        }
    }
}
