namespace QvApiModels.Logs.Mq.Tavern;

/// <summary>What all log messages of the tavern service share. Each kind overrides the type code with its own.</summary>
public class BaseTavernLog
{
    public virtual int TypeCode { get; set; }
    public int Region { get; set; }
}
