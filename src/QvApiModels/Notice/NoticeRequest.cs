using QvApiModels.Common;

namespace QvApiModels.Notice;

public sealed class NoticeRequest
{
    [Required] public Region.Language Language { get; set; }
}
