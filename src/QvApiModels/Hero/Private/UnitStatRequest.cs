namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class UnitStatRequest
{
    public UnitStatRequestUnit[]? Units { get; set; }

    /// <summary>Travels in <see cref="UnitStatRequest"/> and <see cref="UnitStatServiceRequest"/>.</summary>
    public sealed class UnitStatRequestUnit
    {
        public int MetaId { get; set; }
        public int Level { get; set; }
    }
}
