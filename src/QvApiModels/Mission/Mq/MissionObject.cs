/*
 * Describes one counted deed by its objective, object id, count and value.
 */
namespace QvApiModels.Mission.Mq;

/// <summary>Travels in <see cref="AccumulateRequest"/>.</summary>
public sealed class MissionObject
{
    /// <summary>
    /// Declared explicitly because the constructor below suppresses the implicit one, and object
    /// initializers and serializers that fill properties afterwards need it.
    /// </summary>
    public MissionObject()
    {
    }

    public MissionObject(string objective, int objectId, int count, int value)
    {
        Objective = objective;
        ObjectId = objectId;
        Count = count;
        Value = value;
    }

    public string? Objective { get; set; }
    public int ObjectId { get; set; }
    public int Count { get; set; }
    public int Value { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
