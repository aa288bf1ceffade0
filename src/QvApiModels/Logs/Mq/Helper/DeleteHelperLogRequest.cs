namespace QvApiModels.Logs.Mq.Helper;

/// <summary>A message of the helper service for the log queue.</summary>
public sealed class DeleteHelperLogRequest : BaseHelperLog
{
    public override int TypeCode => LogType.DELETE_HELPER;

    public List<int>? MetaIds { get; set; }

    public override string ToString() => $"{base.ToString()}, {TextForm.WithCommas(this, nameof(MetaIds))}";
}
