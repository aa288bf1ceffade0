namespace QvApiModels.Auth;

public class Maintenance
{
    public bool IsMaintenance { get; set; }
    public long StartDt { get; set; }
    public long EndDt { get; set; }
    public MessageType MessageType { get; set; }
    public string? Message { get; set; }
    public StoreType StoreType { get; set; }
}
