/*
 * Returns an array of units, each with its ids, level and grade beside its combat stats. The stats
 * are floats, so compare them with a tolerance rather than for equality.
 */
namespace QvApiModels.Hero.Private;

/// <summary>The hero service's answer to another service.</summary>
public sealed class StatResponse
{
    public StatResponseUnit[]? Units { get; set; }

    /// <summary>Travels in <see cref="StatResponse"/>.</summary>
    public sealed class StatResponseUnit
    {
        /// <summary>
        /// HeroStatRequest names heroes by a long HeroId and UnitStatRequest names units by MetaId;
        /// this type has room for both.
        /// </summary>
        public long HeroId { get; set; }
        public int MetaId { get; set; }
        public int Level { get; set; }
        public int Grade { get; set; }
        public float Hp { get; set; }
        public float Atk { get; set; }
        public float Def { get; set; }
        public float Mana { get; set; }
        public float CriChance { get; set; }
        public float CriDamage { get; set; }
        public float Accuracy { get; set; }
        public float Dodge { get; set; }
    }
}
