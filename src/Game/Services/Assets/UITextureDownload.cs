using QvEngine;

namespace Game.Services.Assets;

/// <summary>Pictures from the content host.</summary>
public sealed partial class UITextureDownload : Component
{
}
