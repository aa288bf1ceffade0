using QvEngine;

namespace Game.Features.Chat;

/// <summary>The chat, and what the server calls out.</summary>
public sealed partial class ChatManager : Component
{
}
