namespace QvApiModels.Auth;

/// <summary>A time in which the game is closed. It comes with the login and over the push channel.</summary>
public class Maintenance
{
    public bool IsMaintenance { get; set; }
    public long StartDt { get; set; }
    public long EndDt { get; set; }
    public MessageType MessageType { get; set; }
    public string? Message { get; set; }
    public StoreType StoreType { get; set; }
}
