using QvApiModels.Common;

namespace QvApiModels.Notice;

/// <summary>Asks a notice service for one language. The client reads the files instead.</summary>
public sealed class NoticeRequest
{
    [Required] public Region.Language Language { get; set; }
}
