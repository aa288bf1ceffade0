namespace QvMetaTable.CsvSerializer;

/// <summary>Makes the reader of a row class that brings its own.</summary>
public interface ISerializerResolver
{
    ISerializer<T> Resolve<T>();
}
