using System.Text.Json.Serialization;
using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>A picture guide: a file of the content's folder ImageGuideData.</summary>
public sealed class ImageGuideData
{
    /// <summary>A sky island battle opens this guide by itself, with auto-play switched off.</summary>
    public bool ForceShowOnSkyIsland { get; init; }

    /// <summary>The name under which the first showing is remembered. Empty: never shown by itself.</summary>
    public string ForceShowOnStartLocalCheckString { get; init; } = "";

    public IReadOnlyList<PageData> PageDatas { get; init; } = [];

    public sealed class PageData
    {
        /// <summary>Null when the page has words only.</summary>
        [JsonIgnore]
        public Sprite? Image => ImageName.Length > 0 ? Sprites.FindIfAny(ImageName) : null;

        /// <summary>May be empty.</summary>
        public string StringDataKey { get; init; } = "";

        [JsonInclude, JsonPropertyName("Image")]
        internal string ImageName { get; init; } = "";
    }
}
