using QvEngine;

namespace Game.Features.Chat;

/// <summary>The chat, and what the server calls out.</summary>
public sealed partial class ChatManager : Component
{
    /// <summary>Connects anew: after the login, and when the player's guild has changed.</summary>
    public Task OnReInitializeAsync(Action? done)
    {
        done?.Invoke();
        return Task.CompletedTask;
    }
}
