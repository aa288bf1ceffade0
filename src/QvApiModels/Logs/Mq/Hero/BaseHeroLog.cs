namespace QvApiModels.Logs.Mq.Hero;

/// <summary>What all log messages of the hero service share. Each kind overrides the type code with its own.</summary>
public class BaseHeroLog
{
    public virtual int TypeCode { get; set; }
    public int Region { get; set; }
}
